type Service = typeof import('@amplitude/analytics-react-native')

let service: Promise<Service> | undefined

/** Nothing of the device or its network goes with an event. */
const nothing = {
  adid: false,
  appSetId: false,
  carrier: false,
  deviceManufacturer: false,
  deviceModel: false,
  idfv: false,
  ipAddress: false,
  language: false,
  osName: false,
  osVersion: false,
  platform: false,
}

/** Loads and starts the service. What is sent before is dropped. */
export function init(apiKey: string) {
  service = import('@amplitude/analytics-react-native')
  send((service) =>
    service.init(apiKey, undefined, { autocapture: false, trackingOptions: nothing }),
  )
}

export function logEvent(name: string, properties?: Record<string, unknown>) {
  send((service) => service.logEvent(name, properties))
}

export function setUserProperties(properties: Record<string, string | boolean>) {
  send((service) => {
    const user = new service.Identify()
    for (const [name, value] of Object.entries(properties)) user.set(name, value)
    service.identify(user)
  })
}

function send(deliver: (service: Service) => void) {
  service?.then(deliver).catch(() => {
    // A failing analytics service is no concern of the user.
  })
}

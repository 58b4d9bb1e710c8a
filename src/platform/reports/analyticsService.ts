type Service = typeof import('@amplitude/analytics-react-native')

let service: Service | undefined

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

/** Starts the service. What is sent before is dropped, and without a key it is never even loaded. */
export function init(apiKey: string) {
  attempt(() => {
    service = require('@amplitude/analytics-react-native') as Service
    service.init(apiKey, undefined, { autocapture: false, trackingOptions: nothing })
  })
}

export function logEvent(name: string, properties?: Record<string, unknown>) {
  attempt(() => service?.logEvent(name, properties))
}

export function setUserProperties(properties: Record<string, string | boolean>) {
  attempt(() => {
    if (!service) return
    const user = new service.Identify()
    for (const [name, value] of Object.entries(properties)) user.set(name, value)
    service.identify(user)
  })
}

/** A failing analytics service is no concern of the user. */
function attempt(send: () => void) {
  try {
    send()
  } catch {
    // It is left out.
  }
}

type Service = typeof import('@amplitude/analytics-react-native')

let service: Promise<Service> | undefined

/** Loads and starts the service. What is sent before is dropped. */
export function init(apiKey: string) {
  service = import('@amplitude/analytics-react-native')
  send((service) => service.init(apiKey))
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

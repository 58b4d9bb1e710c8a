import { config } from '#/config'

/**
 * Phone numbers, company names and their like stand once, in the build settings. A catalog names the
 * setting between percent signs: "Call us: %CUSTOMER_SERVICE_PHONE%". A web address shows without its
 * scheme.
 */
export function withDeploymentValues(
  text: string,
  settings: Record<string, string | undefined> = config,
) {
  return text.replace(/%([A-Z][A-Z_]+)%/g, (mark, name: string) =>
    asPlainText(settings[name]?.replace(/^https?:\/\//, '') ?? mark),
  )
}

/** In the syntax of messages, braces and angle brackets mean something unless they are quoted. */
function asPlainText(value: string) {
  return value.replaceAll("'", "''").replace(/[{}<>](.*[{}<>])?/s, "'$&'")
}

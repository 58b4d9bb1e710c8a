export function fixOrientation() {
  // The browser's window belongs to the user.
}

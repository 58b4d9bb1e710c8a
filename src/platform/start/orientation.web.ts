export function lockPortrait() {
  // The browser's window belongs to the user.
}

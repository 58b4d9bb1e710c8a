// On a phone every part of the app is there from the start.
export {}

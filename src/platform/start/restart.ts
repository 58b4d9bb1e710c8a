import { reloadAppAsync } from 'expo'

/** Ends the running scripts and starts them anew from the entry; only what is stored survives. */
export function restartApp() {
  void reloadAppAsync()
}

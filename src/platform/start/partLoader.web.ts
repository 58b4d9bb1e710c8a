// It puts the bundler's loader in place.
import 'expo'

type Load<Address> = (address: Address) => Promise<void>

const bundler = globalThis as typeof globalThis & { __loadBundleAsync: Load<string | string[]> }
const loadScript: Load<string> = bundler.__loadBundleAsync

/**
 * A part that shares code with others has a list of scripts, its own last (see scripts/bundler/).
 * That one waits for the rest: a part that is there without them would fail for good.
 */
bundler.__loadBundleAsync = async (address) => {
  const scripts = [address].flat()
  const own = scripts.pop()!
  await Promise.all(scripts.map(loadScript))
  await loadScript(own)
}

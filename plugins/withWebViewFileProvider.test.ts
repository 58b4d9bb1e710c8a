/*
 * Checks the plugin against the packages that are really installed: it reads the file providers
 * from their Android manifests, drops those that the plugin marks for removal, and expects one to
 * remain under the shared name. An update that brings a second such provider makes it fail.
 */
import { existsSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { compileModsAsync } from 'expo/config-plugins'
import { dependencies } from '../package.json'
import withWebViewFileProvider from './withWebViewFileProvider'

const projectRoot = join(__dirname, '..')

/** The providers that a package adds to the app, by the name under which each hands out its files. */
function providersOf(name: string) {
  // A package without a manifest at this path counts as one without providers.
  const file = join(projectRoot, 'node_modules', name, 'android/src/main/AndroidManifest.xml')
  const manifest = existsSync(file) ? readFileSync(file, 'utf8') : ''
  return [...manifest.matchAll(/<provider\s[^>]*>/g)].map(([tag]) => ({
    provider: /android:name="(.+?)"/.exec(tag)?.[1],
    authority: /android:authorities="(.+?)"/.exec(tag)?.[1],
  }))
}

it('leaves the web view as the only one that hands out files under its name', async () => {
  const app = withWebViewFileProvider({ name: 'Voyaro', slug: 'voyaro' })
  const { _internal } = await compileModsAsync(app, {
    projectRoot,
    platforms: ['android'],
    introspect: true,
  })
  const manifest = JSON.stringify(_internal?.modResults.android.manifest)
  // Searches the manifest as text, so the plugin must write exactly these two attributes in this
  // order.
  const isRemoved = (provider = '') =>
    manifest.includes(`{"android:name":"${provider}","tools:node":"remove"}`)

  const left = Object.keys(dependencies)
    .flatMap(providersOf)
    .filter(({ provider }) => !isRemoved(provider))
  // The placeholder stands in plain quotes and is compared literally, as the manifests contain it.
  expect(left.filter(({ authority }) => authority?.endsWith('.fileprovider'))).toEqual([
    { provider: '.RNCWebViewFileProvider', authority: '${applicationId}.fileprovider' },
  ])
})

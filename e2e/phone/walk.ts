import { readdirSync, readFileSync } from 'node:fs'
import { Script } from 'node:vm'
import { expect, test as base } from '@playwright/test'
import { Backend, findFreePort } from '../backend'
import { bundleFolder } from './exportBundle'
import { Phone, type Platform } from './Phone'

export { expect }

/**
 * A walk through the app on a phone, with a backend of its own. It fails with any exception, unhandled
 * rejection or logged error.
 */
export const test = base.extend<
  { backend: Backend; phone: Phone },
  { code: string; bundle: Script }
>({
  code: [
    async ({}, provide, { project }) => {
      const folder = `${bundleFolder(project.name)}/_expo/static/js/${project.name}`
      const [name] = readdirSync(folder)
      await provide(readFileSync(`${folder}/${name}`, 'utf8'))
    },
    { scope: 'worker' },
  ],
  // All phones of a worker share what the engine has read of it.
  bundle: [
    ({ code }, provide) => provide(new Script(code, { filename: 'app.js' })),
    { scope: 'worker' },
  ],

  backend: async ({}, provide) => {
    const backend = new Backend(await findFreePort())
    await backend.start()
    await provide(backend)
    await backend.stop()
  },

  phone: async ({ backend, bundle }, provide, { project }) => {
    const phone = new Phone(project.name as Platform, bundle, `http://localhost:${backend.port}`)
    phone.start()
    await provide(phone)
    phone.stop()
    expect(phone.faults).toEqual([])
  },
})

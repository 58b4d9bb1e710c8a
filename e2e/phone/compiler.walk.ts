import { buildHermesBundleAsync } from '@expo/metro-config/build/serializer/exportHermes'
import { expect, test } from './walk'

test("the phones' compiler takes the code", async ({ code }) => {
  test.slow()
  const compiled = await buildHermesBundleAsync({
    projectRoot: process.cwd(),
    filename: 'index.ts',
    code,
    map: null,
    minify: true,
  })
  expect(compiled.hbc.length).toBeGreaterThan(0)
})

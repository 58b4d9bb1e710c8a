const { createHash } = require('node:crypto')

const folder = '_expo/static/js/web'

/** Less shared code than this, in characters, is not worth a request: each part brings a copy. */
const worthOwnScript = 12_000

/**
 * For the browser, Expo gathers the code that any two later parts share into one script, and loads it
 * before the first frame. Here that script is shared out among the parts that need it. Larger pieces
 * become scripts of their own, which src/platform/start/partLoader.web.ts fetches ahead of the part.
 */
module.exports = function shareOutCommonCode(artifacts, graph, createModuleId) {
  const scripts = artifacts.filter(({ type }) => type === 'js')
  const common = scripts.find(({ filename }) => filename.startsWith(`${folder}/__common-`))
  if (!common) return artifacts

  const partOf = (path) => {
    const part = scripts.find(({ metadata }) => metadata.modulePaths.includes(path))
    if (part === common)
      throw new Error(`${path} is loaded by itself: no other part may import it.`)
    return part
  }
  const piecesOf = new Map(scripts.map(({ filename }) => [filename, []]))
  const ownScripts = []
  for (const { users, source } of splitByUsers(common, needsOfParts(graph), createModuleId)) {
    const parts = users.map(partOf)
    // The start of the app waits for no request more than it must.
    const isForStart = parts.some(({ originFilename }) => originFilename === 'src/app/App.tsx')
    if (isForStart || parts.length === 1 || source.length < worthOwnScript) {
      for (const part of parts) part.source += `\n${source}`
    } else {
      const filename = `${folder}/shared-${hashOf(source)}.js`
      ownScripts.push({ ...common, filename, source, metadata: { isAsync: true, requires: [] } })
      for (const part of parts) piecesOf.get(part.filename).push(filename)
    }
  }
  for (const { metadata } of scripts) {
    metadata.requires = metadata.requires.filter((name) => name !== common.filename)
  }

  const others = artifacts.filter(({ filename }) => !filename.startsWith(common.filename))
  return withNewAddresses([...others, ...ownScripts], piecesOf)
}

/** For each part, by the path of its first module: the modules it needs that may not be there yet. */
function needsOfParts(graph) {
  const needs = new Map()
  const visit = (part, present) => {
    const needed = new Set([part])
    const laterParts = new Set()
    for (const path of needed) {
      for (const { absolutePath, data } of graph.dependencies.get(path).dependencies.values()) {
        if (!graph.dependencies.has(absolutePath) || present.has(absolutePath)) continue
        if (data.data.asyncType) laterParts.add(absolutePath)
        else needed.add(absolutePath)
      }
    }
    // A part that is reached on several ways brings what any of them lacks.
    needs.set(part, new Set([...(needs.get(part) ?? []), ...needed]))
    const presentAfter = new Set([...present, ...needed])
    for (const later of laterParts) if (!needed.has(later)) visit(later, presentAfter)
  }
  for (const entry of graph.entryPoints) visit(entry, new Set())
  return needs
}

/** Modules that the same parts need stay together. */
function splitByUsers({ source, metadata }, needs, createModuleId) {
  // Every module begins a line, and they stand in the order of their ids.
  const codes = source.replace(/^\/\/# .*$/gm, '').split(/^(?=__d\()/m)
  const paths = metadata.modulePaths.toSorted((a, b) => createModuleId(a) - createModuleId(b))
  if (codes.length !== paths.length) throw new Error('The common script has an unknown form.')

  const pieces = new Map()
  paths.forEach((path, index) => {
    const users = [...needs.keys()].filter((part) => needs.get(part).has(path))
    const key = users.join()
    pieces.set(key, { users, source: (pieces.get(key)?.source ?? '') + codes[index] })
  })
  return pieces.values()
}

/**
 * The address of a part becomes a list, with its shared scripts first. And browsers keep files by
 * their names, so the names change with the code.
 */
function withNewAddresses(files, piecesOf) {
  const version = hashOf(files.map(({ source }) => source).join(''))
  const anyScript = new RegExp(`${folder}/[\\w.-]+?\\.js\\b`, 'g')
  const address = new RegExp(`"/(${anyScript.source})"`, 'g')
  const rename = (text) =>
    text.replace(anyScript, (name) =>
      piecesOf.has(name)
        ? name.replace(/-\w+\.js$/, (hash) => `${hash.slice(0, 9)}${version}.js`)
        : name,
    )
  const withPieces = (asItWas, name) =>
    piecesOf.get(name)?.length
      ? JSON.stringify([...piecesOf.get(name), name].map((name) => `/${name}`))
      : asItWas
  return files.map(({ filename, source, metadata, ...file }) => ({
    ...file,
    filename: rename(filename),
    source: rename(file.type === 'js' ? source.replace(address, withPieces) : source),
    metadata: { ...metadata, requires: metadata.requires?.map(rename) },
  }))
}

function hashOf(text) {
  return createHash('md5').update(text).digest('hex').slice(0, 12)
}

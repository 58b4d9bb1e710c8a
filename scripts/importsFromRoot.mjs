/*
 * Works out the one accepted spelling of a module path and reports a path that differs, with the
 * replacement ready. The listeners pass path nodes to `check`, and `wantedPath` compares the first
 * folder below src of target and importer.
 */
import { dirname, join, relative, resolve, sep } from 'node:path'

const source = join(import.meta.dirname, '../src')

/** A lint rule: an import from another layer starts at the root ("#/"), one within a layer is relative. */
export const importsFromRoot = {
  meta: { type: 'layout', fixable: 'code', schema: [] },
  create(context) {
    const check = (path) => {
      // Skips an export without a source, a computed import and a namespace's plain name, none of
      // which holds a string.
      if (typeof path?.value !== 'string') return
      const wanted = wantedPath(path.value, context.filename)
      if (wanted === path.value) return
      context.report({
        node: path,
        message: `Write this path as '${wanted}'.`,
        fix: (fixer) => fixer.replaceText(path, `'${wanted}'`),
      })
    }
    return {
      'ImportDeclaration, ImportExpression, ExportNamedDeclaration': (node) => check(node.source),
      TSModuleDeclaration: (node) => check(node.id),
      'CallExpression[callee.object.name="jest"]': (node) => check(node.arguments[0]),
    }
  },
}

function wantedPath(path, file) {
  const isFromRoot = path.startsWith('#/')
  if (!isFromRoot && !path.startsWith('.')) return path
  const target = isFromRoot ? join(source, path.slice(2)) : resolve(dirname(file), path)
  const layer = layerOf(target)
  // A target outside src has no layer, so its path stays.
  if (layer === '..') return path
  if (layer !== layerOf(file)) return `#/${withSlashes(relative(source, target))}`
  // From src/app/App.tsx, '#/app/start' first becomes 'start'; the prefix makes it './start', not
  // a package name.
  return withSlashes(relative(dirname(file), target)).replace(/^(?!\.)/, './')
}

const layerOf = (file) => relative(source, file).split(sep)[0]
const withSlashes = (path) => path.replaceAll(sep, '/')

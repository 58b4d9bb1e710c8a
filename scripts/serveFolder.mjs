import { readFile } from 'node:fs/promises'
import { createServer } from 'node:http'
import { extname, join } from 'node:path'

const types = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.ttf': 'font/ttf',
  '.webp': 'image/webp',
}

/** Serves a built app at a free port until it is closed. */
export async function serveFolder(folder) {
  const server = createServer(async (request, response) => {
    const { pathname } = new URL(request.url, 'http://localhost')
    // A link's path is no file: the app reads it itself.
    const file = join(folder, extname(pathname) ? pathname : 'index.html')
    try {
      const content = await readFile(file)
      response.writeHead(200, { 'Content-Type': types[extname(file)] ?? 'text/plain' }).end(content)
    } catch {
      response.writeHead(404).end()
    }
  })
  await new Promise((resolve) => server.listen(0, resolve))
  return {
    address: `http://localhost:${server.address().port}`,
    close: () => {
      server.close()
      server.closeAllConnections()
    },
  }
}

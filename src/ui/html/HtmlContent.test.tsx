import { render, screen, userEvent } from '@testing-library/react-native'
import { Linking } from 'react-native'
import { config } from '#/config'
import { HtmlContent } from './HtmlContent'
import { readHtml } from './readHtml'

const linesOf = (html: string) =>
  readHtml(html, 16).blocks.map((block) =>
    block.kind === 'text'
      ? (block.marker ?? '') + block.runs.map(({ text }) => text).join('')
      : block.kind,
  )

test.each([
  ['', []],
  ['  Bed &amp;\n <b> breakfast </b> ', ['Bed & breakfast']],
  ['one<BR>two<br/> three<br>', ['one\ntwo\nthree']],
  ['before<p>within</p>\n<div>after</div>', ['before', 'within', 'after']],
  ['<ul><li><p>a</p><ol><li>b<li>c</ol></li><li>d</ul>', ['•  a', '1.  b', '2.  c', '•  d']],
  ['<p>a<IMG src="https://x/a.png">b<img></p>', ['a', 'img', 'b']],
  ['<slider url2="https://x/a.png"/>text', ['slider', 'text']],
  ['<IsDesktop>wide</IsDesktop><script>run()</script><iframe>far</iframe><x-y>ok</x-y>', ['ok']],
])('%j reads as %j', (html, lines) => {
  expect(linesOf(html)).toEqual(lines)
})

test('margins that meet count once', () => {
  const { blocks, spaceBelow } = readHtml('<h1>a</h1><p>b</p><p>c</p>', 12)
  expect([...blocks.map(({ spaceAbove }) => spaceAbove), spaceBelow]).toEqual([8, 12, 12, 12])
})

test('only pictures with an address are taken, which may leave out the host of the web site', () => {
  const html = '<images url3="/c.png" url1="https://x/a.png" url2=""></images>'
  expect(readHtml(html, 16).blocks).toMatchObject([
    { kind: 'images', sources: ['https://x/a.png', `${config.WEB_URL}/c.png`] },
  ])
})

test('a link opens a page outside the app, but runs no script, and leads to no place of its page', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
  await render(
    <HtmlContent html='<a href="javascript:run()">bad</a> <a href="#top">up</a> <a href="https://a.example/?x=1&amp;y"><b>good</b></a>' />,
  )
  expect(screen.queryByText('up')).toBeNull()
  await userEvent.press(screen.getByText('bad'))
  await userEvent.press(screen.getByText('good'))
  expect(open.mock.calls).toEqual([['https://a.example/?x=1&y']])
})

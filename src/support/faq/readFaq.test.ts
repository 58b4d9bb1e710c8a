/*
 * Pins down which markup readFaq takes for categories and questions, and how it reduces answers to
 * text that is still valid HTML.
 */
import { readHtml } from '#/ui/html/readHtml'
import { readFaq } from './readFaq'

// Tag and attribute names count exactly as written. A longer name is rejected although it begins
// with the right letters, and a missing title becomes an empty string instead of dropping the
// category.
test.each([
  ['in lower case is none', '<collapsible title="A"></collapsible>', []],
  ['with a longer name is none', '<Collapsibles title="A"></Collapsibles>', []],
  ['is found within other elements', 'a &amp; b<div><p>c</p><Collapsible title="A"/></div>', ['A']],
  ['has its title decoded', '<!-- x --><Collapsible title="A &amp; B"></Collapsible>', ['A & B']],
  ['takes no Title for its title', '<Collapsible Title="A"></Collapsible>', ['']],
])('a category %s', (_, html, titles) => {
  expect(readFaq(html).map(({ title }) => title)).toEqual(titles)
})

// Any element can be a question, as the div shows, except a line break. Text pieces are joined
// without a separator, hence 'Yes.Really.'.
test('the elements in a category are its questions, whatever stands between them', () => {
  const html = `<Collapsible title="A">
    <Collapsible title="One"><p>Yes.</p><IMG src="x"><p><a href="y">Really</a>.</p></Collapsible>
    <BR>
    <div title="Two">No.<script>a()</script><style>b{}</style><pre>c</pre><noscript>d</noscript></div>
  </Collapsible>`
  expect(readFaq(html)).toEqual([
    {
      title: 'A',
      questions: [
        { title: 'One', answer: 'Yes.Really.' },
        { title: 'Two', answer: 'No.' },
      ],
    },
  ])
})

// The source &amp;amp; is decoded once to &amp; by readFaq and escaped again, so readHtml arrives
// at the literal text &amp; and not at a bare ampersand.
test('what an answer escapes is shown as text, and does not become markup', () => {
  const [category] = readFaq(
    '<Collapsible><p>&lt;b&gt;B&amp;amp;B&lt;/b&gt; &euro;5</p></Collapsible>',
  )
  expect(readHtml(category!.questions[0]!.answer, 0).blocks).toMatchObject([
    { runs: [{ text: '<b>B&amp;B</b> €5' }] },
  ])
})

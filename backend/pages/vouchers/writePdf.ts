/** One A4 page of text. The first line of each paragraph is its heading. */
export function writePdf(title: string, paragraphs: string[][]): Buffer {
  // The start is set once, and from there each ' operator moves a line down before it shows its
  // text.
  const text = [
    `BT 56 780 Td 16 TL /Bold 20 Tf ${literal(title)} Tj T*`,
    ...paragraphs.flatMap(([heading = '', ...lines]) => [
      `T* /Bold 12 Tf ${literal(heading)} ' /Plain 11 Tf`,
      ...lines.map((line) => `${literal(line)} '`),
    ]),
    'ET',
  ].join('\n')
  const font = (name: string) =>
    `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`
  // The place in this list, counted from 1, is the object's number. References such as 4 0 R rely
  // on it, so a new object belongs at the end.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /Plain 5 0 R /Bold 6 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    font('Helvetica'),
    font('Helvetica-Bold'),
  ]

  let file = '%PDF-1.4\n'
  let table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`
  for (const [index, object] of objects.entries()) {
    // The offset must be noted before the object is added, and padded so that every entry is 20
    // bytes long.
    table += `${String(file.length).padStart(10, '0')} 00000 n \n`
    file += `${index + 1} 0 obj\n${object}\nendobj\n`
  }
  const end = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`
  // Latin-1 writes one byte for each character, which makes the string lengths used above right as
  // byte counts.
  return Buffer.from(file + table + end, 'latin1')
}

/** The built-in fonts know western letters only; others lose their accents. */
function literal(text: string) {
  // é is kept, ő becomes o, and ł, which does not come apart, becomes a question mark.
  const western = text.replace(
    /[^ -ÿ]/g,
    (sign) => /^[ -~]/.exec(sign.normalize('NFD'))?.[0] ?? '?',
  )
  // A bare bracket or backslash in the text would upset where the PDF string ends.
  return `(${western.replace(/[\\()]/g, '\\$&')})`
}

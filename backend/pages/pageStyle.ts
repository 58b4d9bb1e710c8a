/** One plain look for all sites. Its classes: `button` (for a link), `quiet`, `card`, `row`, `note`, `problem`. */
export const pageStyle = `
* { box-sizing: border-box }
body { margin: 0; color: #26282c; background: #fff; font: 16px/1.5 system-ui, sans-serif }
header { padding: 14px 20px; color: #fff; background: var(--colour); font-size: 20px; font-weight: 700 }
main { max-width: 520px; margin: 0 auto; padding: 24px 20px 40px }
h1 { margin: 0 0 12px; font-size: 22px; line-height: 1.25 }
h2 { margin: 24px 0 8px; font-size: 17px }
a { color: var(--colour) }
label { display: block; margin: 14px 0; font-size: 14px; font-weight: 600 }
input:not([type=checkbox], [type=radio]), select {
  display: block; width: 100%; margin-top: 4px; padding: 12px; border: 1px solid #b9bdc4;
  border-radius: 6px; background: #fff; font: 16px system-ui, sans-serif
}
button, .button {
  display: block; width: 100%; margin: 12px 0; padding: 13px 16px; border: 1px solid var(--colour);
  border-radius: 6px; color: #fff; background: var(--colour); font: 600 16px/1.25 system-ui, sans-serif;
  text-align: center; text-decoration: none; cursor: pointer
}
.quiet { color: var(--colour); background: #fff }
[aria-busy] button { opacity: .6 }
.card { margin: 16px 0; padding: 16px; border: 1px solid #dfe2e6; border-radius: 8px; background: #f8f9fa }
.row { display: flex; justify-content: space-between; gap: 16px }
.note { color: #5f646c; font-size: 14px }
.problem { padding: 10px 14px; border-radius: 6px; color: #a11d1d; background: #fbeded }
`

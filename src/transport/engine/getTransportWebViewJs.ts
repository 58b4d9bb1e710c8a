const hiddenElements = [
  '#wendro-header',
  '#wendro-footer',
  '#btPrintVoucherOptions',
  '#btPrintVoucher',
  '.breadcrumbs-availability',
  '.c-breadcrumb',
  '.dev-open-resend-button',
  '.c-mobile-header',
]

/** Runs in the engine's pages, and hides what belongs to its web site and not into the app. */
export const getTransportWebViewJs = () => `
function addNewStyle(rule) {
  var style = document.getElementById('styles_js');
  if (!style) {
    style = document.createElement('style');
    style.type = 'text/css';
    style.id = 'styles_js';
    document.getElementsByTagName('head')[0].appendChild(style);
  }
  style.appendChild(document.createTextNode(rule));
}
${hiddenElements.map((element) => `addNewStyle('${element} {display:none !important;}');`).join('\n')}
var profileButton = document.getElementById('j_id_v:header:j_id_4t:btMyProfile');
if (profileButton) profileButton.style.cssText = 'display:none !important';
true;
`

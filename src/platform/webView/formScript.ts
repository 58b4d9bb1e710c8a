/**
 * Runs in a phone's page as it begins, and says so. Later it tells of each form that leads to another
 * page: what the page's own check keeps back is not sent, and what goes into a frame leads nowhere.
 * Any frame in the page can send messages, but only the page itself knows the `sign` before these.
 */
export const formScript = (sign: string) => `
(function () {
  if (window.tellsOfForms) return;
  window.tellsOfForms = true;
  function tell(sender) {
    window.ReactNativeWebView.postMessage('${sign}' + sender);
  }
  function tellOf(form) {
    if (/^(_|$)/.test(form.getAttribute('target') || '')) tell(location.href);
  }
  addEventListener('submit', function (event) {
    setTimeout(function () {
      if (!event.defaultPrevented) tellOf(event.target);
    });
  }, true);
  var submit = HTMLFormElement.prototype.submit;
  HTMLFormElement.prototype.submit = function () {
    tellOf(this);
    submit.call(this);
  };
  tell('');
})();
true;
`

/**
 * Runs in a payment page. Android's web view cannot download what a page creates itself, such as the picture of a
 * payment code: the script catches these downloads and sends the picture to the application. Pages revoke their
 * object URLs right after the click, so the data is kept.
 */
export const INJECTED_SAVE_BLOB_JS = `(function () {
  if (window.__qrSaveHooked) return;
  window.__qrSaveHooked = true;

  var blobs = new Map();

  function send(message) {
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(JSON.stringify(message));
  }

  function read(blob) {
    var reader = new FileReader();
    reader.onload = function () { send({ type: 'SAVE_BLOB', data: reader.result }); };
    reader.onerror = function () { send({ type: 'SAVE_BLOB_ERROR', message: 'reader' }); };
    reader.readAsDataURL(blob);
  }

  function caught(address) {
    var url = String(address);
    if (url.indexOf('data:image/') === 0) {
      send({ type: 'SAVE_BLOB', data: url });
      return true;
    }
    if (url.indexOf('blob:') !== 0) return false;
    if (blobs.has(url)) read(blobs.get(url));
    else
      fetch(url)
        .then(function (response) { return response.blob(); })
        .then(read)
        .catch(function (error) { send({ type: 'SAVE_BLOB_ERROR', message: String(error && error.message || error) }); });
    return true;
  }

  // Each hook is installed separately: if a page blocks one, the others still work.
  function hook(owner, name, wrap) {
    try { owner[name] = wrap(owner[name]); } catch (error) {}
  }

  hook(URL, 'createObjectURL', function (create) {
    return function (source) {
      var url = create.apply(URL, arguments);
      if (source instanceof Blob) blobs.set(url, source);
      return url;
    };
  });
  hook(EventTarget.prototype, 'dispatchEvent', function (dispatch) {
    return function (event) {
      var isLink = event && event.type === 'click' && this.tagName === 'A';
      return (isLink && caught(this.href)) || dispatch.apply(this, arguments);
    };
  });
  hook(HTMLAnchorElement.prototype, 'click', function (click) {
    return function () {
      if (!caught(this.href)) click.apply(this, arguments);
    };
  });
  hook(window, 'open', function (open) {
    return function (url) {
      return url && caught(url) ? null : open.apply(window, arguments);
    };
  });
})();
true;`;

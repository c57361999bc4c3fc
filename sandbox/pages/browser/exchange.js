/* The betting exchange. It lives in a frame of a wrapper page and tells that page where it goes. */
(() => {
  const { events, depositUrl } = window.DATA;
  const navigate = (url) => parent.postMessage({ type: 'navigate', url }, '*');
  const body = document.querySelector('tbody');
  for (const { eventName, outcomes } of events) {
    const row = body.insertRow();
    row.insertCell().textContent = eventName;
    for (const [name, odds] of [
      ['back', outcomes[0].odds],
      ['lay', (Number(outcomes[0].odds) + 0.04).toFixed(2)],
    ]) {
      Object.assign(row.insertCell(), { className: name, textContent: odds });
    }
  }
  document.getElementById('deposit').onclick = () => navigate(depositUrl);
  navigate(location.href);
})();

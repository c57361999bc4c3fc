/* The sportsbook's widget for other pages: fills the page's own templates with the featured events. */
window.TopEventsPlugin = class TopEventsPlugin {
  constructor({ dataURL }) {
    const fill = (template, values) =>
      document.getElementById(template).innerHTML.replace(/\{\{(\w+)\}\}/g, (_, name) => values[name] ?? '');

    this.topEvents = {
      async create(container, { urlFn, templates }) {
        const events = await fetch(`${dataURL}/top-events`).then((response) => response.json());
        const cards = events.map((event) =>
          fill(templates.eventCardTemplateId, {
            ...event,
            eventUrl: urlFn({ event }),
            startTime: new Date(event.startTime).toLocaleTimeString([], {
              hour: '2-digit',
              minute: '2-digit',
            }),
            outcomes: event.outcomes
              // The teams stand above: their names would only be cut here.
              .map(({ name, odds }, index) => ({ odds, name: name === 'X' ? name : index ? '2' : '1' }))
              .map((outcome) => fill(templates.outcomeTemplateId, outcome))
              .join(''),
          }),
        );
        const row = Object.assign(document.createElement('div'), { className: 'ardentix-top-events' });
        row.innerHTML = cards.join('');
        container.replaceChildren(row);
      },
    };
  }
};

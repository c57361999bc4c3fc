import { sanitizeSvg, withCurrentColor, withOwnIds } from './sanitizeSvg';

test.each([
  ['<path fill="#fff" stroke=\'red\'/>', '<path fill="currentColor" stroke=\'currentColor\'/>'],
  ['<path FILL = " none " stroke="url(#a)"/>', '<path FILL="none" stroke="url(#a)"/>'],
  ['<path fill=red stroke=none>', '<path fill=currentColor stroke=none>'],
  [
    '<path fill="None" fill-rule="evenodd" stroke-width="2"/>',
    '<path fill="currentColor" fill-rule="evenodd" stroke-width="2"/>',
  ],
  ['<path style="fill:red"/>', '<path style="fill:red"/>'],
])('%s takes the current colour', (markup, expected) => expect(withCurrentColor(markup)).toBe(expected));

test('no active content is left', () => {
  const markup = `<svg onload="steal('x')" onClick=go()><SCRIPT type="a">
    fill="red"</script ><style>*{}</style><foreignObject><div/></foreignObject><path fill="red" onend='a'/></svg>`;
  expect(sanitizeSvg(markup)).toBe('<svg><path fill="red"/></svg>');
});

test('each rendering of a picture has its own ids', () => {
  const markup = `<svg width="9"><g id="a"/><path fill="url(#a)"/><use xlink:href='#a'/><path grid="b"/></svg>`;
  expect(withOwnIds(markup, ':r1:')).toBe(
    `<svg width="9"><g id="r1-a"/><path fill="url(#r1-a)"/><use xlink:href='#r1-a'/><path grid="b"/></svg>`,
  );
});

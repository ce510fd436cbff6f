/*
 * Checks the no-render rules and the styles that the text components end up with. The components
 * are rendered into a DOM, so sizes are read back as CSS text such as "20px".
 */
import { render, screen } from '@testing-library/react';
import { noRenderCheck } from './noRenderCheck';
import { TextBody } from './TextBody';
import { TextBrand } from './TextBrand';
import { TextView } from './TextView';

// The number 0 is a value worth drawing, so "empty" does not hide it. "empty" does not cover
// undefined either; that takes one of the nil rules.
test.each([
  ['empty', '', true],
  ['empty', [], true],
  ['empty', undefined, false],
  ['empty', 0, false],
  ['nil', '', false],
  ['nil', null, true],
  ['nil-or-empty', '', true],
  ['nil-or-empty', undefined, true],
  ['nil-or-empty', 'text', false],
  [undefined, undefined, false],
] as const)('rule %s with %j draws nothing: %s', (rule, text, isHidden) => {
  expect(noRenderCheck(rule, text)).toBe(isHidden);
});

test('a paragraph keeps its own line height', () => {
  render(<TextBody text="paragraph" fontSize={14} style={{ lineHeight: 50 }} />);

  const { lineHeight } = screen.getByText('paragraph').style;
  // 19.6 is 1.4 times the font size of 14, so the 50 from the style must not get through. The
  // comparison is approximate because the product is a floating-point number.
  expect(Number.parseFloat(lineHeight)).toBeCloseTo(19.6);
});

test('a heading centres the letters of its font, and gives up its line height to fit', () => {
  render(
    <>
      <TextBrand text="plain" fontSizeName="rabbit" overwriteBrandFontFamily="OpenSans-Bold" />
      <TextBrand text="fitted" fontSizeName="rabbit" adjustsFontSizeToFit />
    </>,
  );

  // These are the measures of the "rabbit" row for OpenSans-Bold in brandFontAdjustmentRules.
  expect(screen.getByRole('heading', { name: 'plain' }).style).toMatchObject({
    fontFamily: 'OpenSans-Bold',
    fontSize: '20px',
    lineHeight: '24px',
    paddingTop: '2px',
    paddingBottom: '1px',
    textAlign: 'center',
  });
  expect(screen.getByRole('heading', { name: 'fitted' }).style.lineHeight).toBe('');
});

test.each([
  ['Short', 20],
  ['Of thirty letters and no fewer', 16.5],
])('in a browser too, a heading fits its line: %s', (text, fontSize) => {
  // The test supplies both widths itself: a line has room for 250, and a letter is taken to be
  // half as wide as the font size.
  jest.spyOn(HTMLElement.prototype, 'clientWidth', 'get').mockReturnValue(250);
  // This has to be a function and not an arrow, because it reads the font size of the element
  // being measured through "this".
  jest.spyOn(HTMLElement.prototype, 'scrollWidth', 'get').mockImplementation(function (
    this: HTMLElement,
  ) {
    return text.length * 0.5 * Number.parseFloat(this.style.fontSize);
  });
  // At size 20 the five letters of "Short" need 50 and fit. Thirty letters would need 300; at 16.5
  // they need 247.5, just under 250.
  render(<TextBrand text={text} fontSizeName="rabbit" numberOfLines={1} adjustsFontSizeToFit />);
  expect(screen.getByText(text).style.fontSize).toBe(`${fontSize}px`);
});

test('a heading in a font without measures fails', () => {
  // React reports an error thrown while rendering to the console too, which would clutter the test
  // output.
  jest.spyOn(console, 'error').mockImplementation();

  expect(() =>
    render(<TextBrand text="x" fontSizeName="cat" overwriteBrandFontFamily="Lato-Bold" />),
  ).toThrow('Missing brand font in familyRules: Lato-Bold');
});

test('the centre wins over the other alignments', () => {
  render(<TextView text="aligned" right center />);

  expect(screen.getByText('aligned').style.textAlign).toBe('center');
});

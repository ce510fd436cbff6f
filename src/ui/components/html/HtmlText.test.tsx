import { render } from '@testing-library/react';
import { HtmlText } from './HtmlText';

const readText = (html: string) => render(<HtmlText html={html} />).container;

test('paragraphs, emphasis and lists keep their texts in order', () => {
  const html = 'Intro <b>bold</b><p>One &amp; two</p><ol><li>a</li><li>b<br>c</li></ol>';
  expect(readText(html).textContent).toBe('Intro boldOne & two1.a2.b\nc');
});

test('nothing in a text can run', () => {
  const container = readText(
    '<p onclick="alert(1)">Terms<script>alert(1)</script><img src=x onerror="alert(1)"></p>' +
      '<iframe src="https://evil.invalid"></iframe><style>p{color:red}</style>',
  );
  expect(container.textContent).toBe('Terms');
  expect(container.querySelectorAll('script, iframe, img, style, [onclick]')).toHaveLength(0);
});

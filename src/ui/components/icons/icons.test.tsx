import { readdirSync } from 'node:fs';
import path from 'node:path';
import { render, screen } from '@testing-library/react';
import type { ReactElement } from 'react';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { flagPictures } from './flagPictures';
import { Icon80, iconCategory as icon80Category } from './Icon80';
import { iconCategory as icon112Category } from './Icon112';
import { Icon480, iconCategory as icon480Category } from './Icon480';
import { ImageInaccessible } from './ImageInaccessible';

const assets = path.resolve('assets');

const toFileName = (series: string, name: string) =>
  `${series}-${name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)}.png`;

test.each([
  ['80', icon80Category.iconList, 138],
  ['112', icon112Category.iconList, 25],
  ['480', icon480Category.iconList, 35],
] as const)(
  'each of the icons of series %s has its picture, in the order of the files',
  (series, names, count) => {
    const files = names.map((name) => toFileName(series, name));
    expect(files).toEqual(readdirSync(path.join(assets, 'icons', `N${series}`)).sort());
    expect(files).toHaveLength(count);
  },
);

test('each of the 49 flags has its picture', () => {
  const files = Object.keys(flagPictures).map((code) => `flag-${code}.png`);
  expect(files.sort()).toEqual(readdirSync(path.join(assets, 'flags')).sort());
  expect(files).toHaveLength(49);
});

const draw = (icon: ReactElement) => {
  const { firstElementChild } = render(icon).container;
  return (firstElementChild as HTMLElement).style;
};

test.each([
  ['without a size', () => <Icon80 name="bell" />, { width: '20px', height: '20px' }],
  ['large', () => <Icon480 name="car" size="large" />, { width: '120px', height: '120px' }],
  [
    'with a style of its own',
    () => <Icon80 name="bell" style={{ width: 33 }} />,
    { width: '33px', height: '20px' },
  ],
])('an icon is drawn %s', (_, icon, expected) => {
  expect(draw(icon())).toMatchObject(expected);
});

test('an icon without a colour follows the dark foreground colour', () => {
  const { rerender, container } = render(<Icon80 name="bell" color="" />);
  const config = colorScheme.getColorConfig();
  const foregroundColors = { ...config.identity.foregroundColors, dark: '#123456' };
  colorScheme.updateColorConfig({
    ...config,
    identity: { ...config.identity, foregroundColors },
  });
  rerender(<Icon80 name="bell" color="" />);
  expect((container.firstElementChild as HTMLElement).style.backgroundColor).toBe(
    'rgb(18, 52, 86)',
  );
});

test('a decorative picture stays hidden from screen readers, whatever its caller passes', () => {
  const source = { uri: 'data:,' };
  render(<ImageInaccessible source={source} accessible role="img" aria-hidden={false} />);
  expect(screen.queryByRole('img')).toBeNull();
  expect(screen.getByRole('img', { hidden: true })).toBeTruthy();
});

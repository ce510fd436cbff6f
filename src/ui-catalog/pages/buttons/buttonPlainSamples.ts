import type { ComponentProps } from 'react';
import type { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';

type Sample = ComponentProps<typeof ButtonPlain>;

const elevated: readonly Sample[] = [
  { title: 'elevated', elevated: true },
  { title: 'elevated subtle', type: 'subtle', elevated: true },
  { title: 'elevated action', type: 'action', elevated: true },
  { title: 'elevated light', type: 'light', elevated: true },
  { title: 'elevated disabled', elevated: true, disabled: true },
  { title: 'elevated subtle disabled', type: 'subtle', elevated: true, disabled: true },
  { title: 'elevated subtle disabled', type: 'action', elevated: true, disabled: true },
];

const small = (samples: readonly Sample[]) =>
  samples.map((sample): Sample => ({ ...sample, size: 'small' }));

export const buttonPlainSections: readonly (readonly [
  title: string,
  samples: readonly Sample[],
])[] = [
  [
    'ButtonPlain Large',
    [
      { title: 'Button', type: 'action', size: 'large' },
      { title: 'Button with icon', type: 'action', size: 'large', icon: 'pen' },
      { title: 'Button with icon', type: 'outline', size: 'large', icon: 'pen' },
    ],
  ],
  [
    'ButtonPlain Normal',
    [
      { title: 'Button', type: 'action', size: 'normal' },
      { title: 'Button with icon', type: 'action', size: 'normal', icon: 'pen' },
    ],
  ],
  [
    'ButtonPlain Normal',
    [
      { title: 'Subtle button', type: 'subtle' },
      { title: 'Light button', type: 'light' },
      { title: 'Light button', type: 'light', icon: 'pen' },
      { title: 'Secondary button', type: 'secondary', icon: 'pen' },
      { title: 'Subtle button', type: 'subtle', icon: 'pen' },
      { title: 'Action button', type: 'action', icon: 'plus' },
      ...elevated,
    ],
  ],
  [
    'ButtonPlain Custom Padding',
    [
      {
        title: 'Log ud',
        type: 'light',
        size: 'small',
        icon: 'lockClosed',
        elevatedSubtle: true,
        paddingLeft: 9,
        paddingRight: 11,
      },
    ],
  ],
  [
    'ButtonPlain Small',
    small([
      { title: 'Subtle button', type: 'subtle' },
      { title: 'Light button', type: 'light' },
      { title: 'Log ud', type: 'light', icon: 'camera', elevatedSubtle: true },
      { title: 'Log ud', type: 'action', icon: 'message', elevatedSubtle: true },
      ...elevated,
    ]),
  ],
];

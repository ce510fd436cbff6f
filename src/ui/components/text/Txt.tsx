/*
 * Sets fixed sizes and weights on top of TextPlain, which scales them to the screen, and of
 * TextComp, which does not.
 */
import { TextComp, type TextCompProps } from './TextComp';
import { TextPlain, type TextPlainProps } from './TextPlain';

/** Headings inside running content. */
export const Txt = {
  // The props come last here, so a caller can change the size or the capitals; in H3 and H4 they
  // come first, so size and weight are fixed.
  H2: (props: TextPlainProps) => <TextPlain fontSize={13} uppercase {...props} />,
  H3: (props: TextPlainProps) => <TextPlain {...props} fontSize={18} fontWeight="black" />,
  H4: (props: TextPlainProps) => <TextPlain {...props} fontSize={14} fontWeight="black" />,
};

/** Keeps its size on narrow screens. */
export const TextExtraSmall = (props: TextCompProps) => <TextComp {...props} fontSize={11} />;

/*
 * Prepares the tab bar icons in three variants and paints them with one colour per variant. The
 * lists of edits name the layers and groups to colour in each icon, `createCopies` binds such a
 * list to three separate copies, and `colorTabbarAnimations` colours them. The result is read by
 * icon name first and by variant second, as `getTabBarIconColor` does.
 */
import bell from '../../../../assets/animations/bell.json';
import bubble from '../../../../assets/animations/bubble.json';
import house from '../../../../assets/animations/house.json';
import investment from '../../../../assets/animations/investment.json';
import menu from '../../../../assets/animations/menu.json';
import wallet from '../../../../assets/animations/wallet.json';
import type { AnimationDocument } from './AnimationDocument';
import { type AnimationEdit, ColoredAnimation, paintAnimations } from './ColoredAnimation';

/**
 * Unlike the spinners and the payment button, these edits search for the `first` match and mostly
 * change the fill.
 */
const edit = (
  layers: string[],
  groups: string[],
  property: AnimationEdit['property'] = 'fill',
): AnimationEdit => ({ layers, search: 'first', groups, property });

/**
 * The layers named after strokes are painted through their fill too: the layer's name doesn't tell
 * which property holds its colour.
 */
const colorHouse = [
  edit(['house-filler'], ['Rectangle 1']),
  edit(['stroke-door', 'stroke-house'], ['Group 1']),
];

const colorBell = [edit(['bell-fill'], ['Rectangle 1']), edit(['bell-stroke'], ['Group 1'])];

const colorMenu = [edit(['top', 'middle', 'bottom'], ['Group 1'])];

/**
 * Here too the layers called `graph ... stroke` take a fill; `stroke thin Outlines` is the
 * exception that needs `stroke`.
 */
const colorInvestment = [
  edit(
    ['st2 graph A fill Outlines', 'st2 graph B fill Outlines', 'st2 graph C fill Outlines'],
    ['Group 1', 'Group 2'],
  ),
  edit(
    ['graph A stroke Outlines', 'graph B stroke Outlines', 'graph C stroke Outlines'],
    ['Group 1'],
  ),
  edit(['stroke thin Outlines'], ['Group 1'], 'stroke'),
];

/**
 * The black and the white layers get the same colour, so the icon ends up in one colour
 * throughout.
 */
const colorBubble = [
  edit(['Black Line 2', 'White Line 2'], ['Fill 6']),
  edit(['Black Line', 'White Line'], ['Fill 4']),
  edit(['White_Outline', 'Black_Fill'], ['Fill 1']),
];

/**
 * The groups are listed one by one for each layer. If the asset gains a group with a colour of its
 * own, it has to be added here, or the icon shows two colours.
 */
const colorWallet = [
  edit(['Paper_1', 'Paper_2'], ['Group 1']),
  edit(['Bg'], ['Group 1', 'Shape 1']),
  edit(['Paper_hide'], ['Group 1', 'Group 2']),
  edit(['Stroke'], ['Group 1', 'Group 2', 'Group 3']),
  edit(['Fill'], ['Group 1', 'Group 2', 'Group 3', 'Group 4', 'Group 5', 'Group 6']),
];

/**
 * The keys are the variants that `tabBarIconVariants` and its fallback select. The three copies
 * share the source and the edits but can hold different colours at the same time.
 */
const createCopies = (load: () => AnimationDocument, edits: AnimationEdit[]) => ({
  dashboard: new ColoredAnimation(load, edits),
  account: new ColoredAnimation(load, edits),
  plain: new ColoredAnimation(load, edits),
});

const houseCopies = createCopies(() => house, colorHouse);
const bellCopies = createCopies(() => bell, colorBell);
const menuCopies = createCopies(() => menu, colorMenu);
const walletCopies = createCopies(() => wallet, colorWallet);
const investmentCopies = createCopies(() => investment, colorInvestment);
const bubbleCopies = createCopies(() => bubble, colorBubble);

/**
 * All three parameters are strings, so the compiler doesn't notice when two are swapped: the order
 * is dashboard, account, plain.
 */
export const colorTabbarAnimations = (dashboard: string, account: string, plain: string) => {
  const colors = { dashboard, account, plain };
  return {
    house: paintAnimations(houseCopies, colors),
    bell: paintAnimations(bellCopies, colors),
    menu: paintAnimations(menuCopies, colors),
    wallet: paintAnimations(walletCopies, colors),
    investment: paintAnimations(investmentCopies, colors),
    bubble: paintAnimations(bubbleCopies, colors),
  };
};

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { LoadView } from '~/ui/components/loading/LoadView';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { SpinnerAnimations } from '~/ui/components/theme/spinnerColorings';

/** What a box of the carousel stands for. */
export const InvestBoxTypes = {
  CUSTODY_ACCOUNT: 'CustodyAccount',
  INVESTMENT_AGREEMENT: 'InvestmentAgreement',
  SAXO_AGREEMENT: 'SaxoAgreement',
} as const;
export type InvestBoxTypes = (typeof InvestBoxTypes)[keyof typeof InvestBoxTypes];

const getBackgroundColor = (type: InvestBoxTypes) => {
  const { color, variation1, variation2 } = colorScheme.commonColors.investment.bg;
  return { CustodyAccount: color, InvestmentAgreement: variation1, SaxoAgreement: variation2 }[
    type
  ];
};

type Props = {
  width: number;
  height: number;
  type: InvestBoxTypes;
  isLoading: boolean;
  children?: ReactNode;
};

/** The frame of a box, in the colour of its kind. */
export const InvestBoxContainer = ({ width, height, type, isLoading, children }: Props) => (
  <View style={[styles.box, { width, height, backgroundColor: getBackgroundColor(type) }]}>
    <LoadView
      loading={isLoading}
      keepChildStaged
      spinnerType={SpinnerAnimations.SECONDARY_SPINNER}
      colorTheme={colorScheme.commonColors.investment.fg.theme}
    >
      {children}
    </LoadView>
  </View>
);

const styles = StyleSheet.create({
  box: {
    borderRadius: 12,
    ...createDropShadow({
      shadowColor: 'black',
      shadowOffset: { width: 0, height: 2 },
      shadowRadius: 5,
      shadowOpacity: 0.2,
    }),
  },
});

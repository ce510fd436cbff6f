import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AccountDetails } from '~/api/types/accounts';
import type { PaymentCard } from '~/api/types/cards';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { DescriptionItem } from '~/ui/components/description/DescriptionItem';
import {
  DescriptionSubListItem,
  isDescriptionSubList,
} from '~/ui/components/description/DescriptionSubListItem';
import { styling } from '~/ui/components/layout/styling';
import { Txt } from '~/ui/components/text/Txt';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { PaymentCardListItem } from '~/ui/scenes/cards/shared/PaymentCardListItem';
import { usePaymentCardStatusLabels } from '~/ui/scenes/cards/shared/paymentCardTexts';
import {
  type AccountDetailsLabels,
  type AccountDetailsSection,
  constructAccountDetailsGroup,
} from './accountDetailsSections';

const testIds = obtainFunctionalTestElements(SceneType.ACCOUNT_DETAILS);

/** Neighbouring sections differ, and the first differs from the header above it. */
export const getSectionColor = (index: number) =>
  colorScheme.mutedColors[index % 2 === 0 ? 'mute2' : 'mute1'].bg.color;

type SectionProps = { index: number; header: string; children?: ReactNode };

const Section = ({ index, header, children }: SectionProps) => (
  <View
    testID={testIds.accountSection}
    style={[
      styles.section,
      {
        backgroundColor: getSectionColor(index),
        borderColor: colorScheme.foregroundColors.dark.shade1,
      },
    ]}
  >
    <Txt.H2
      text={header}
      accessibilityRole="header"
      testID={testIds.sectionTitle}
      style={styles.title}
    />
    {children}
  </View>
);

const DescriptionRows = ({ descriptionList }: Pick<AccountDetailsSection, 'descriptionList'>) => (
  <View style={styling.listItem}>
    {descriptionList.map((entry, index) =>
      isDescriptionSubList(entry) ? (
        // biome-ignore lint/suspicious/noArrayIndexKey: two owners may share a name
        <DescriptionSubListItem key={index} list={entry} />
      ) : (
        <DescriptionItem
          // biome-ignore lint/suspicious/noArrayIndexKey: two owners may share a name
          key={index}
          termText={entry.term}
          detailText={entry.detail}
          withBorder={index < descriptionList.length - 1}
        />
      ),
    )}
  </View>
);

const PaymentCardRows = ({ paymentCards }: { paymentCards: readonly PaymentCard[] }) => {
  const { labels } = useLabelProvider<'expiresLabel'>(SceneType.PAYMENT_CARD_DETAILS);
  const statusLabels = usePaymentCardStatusLabels();
  const { navigateRequest } = useAppNavigation();
  return paymentCards.map((paymentCard, index) => (
    <PaymentCardListItem
      key={paymentCard.cardCombinedKey}
      paymentCard={paymentCard}
      paymentCardStatusLabels={statusLabels}
      expiresLabel={labels.expiresLabel}
      noBorder={index === paymentCards.length - 1}
      onPress={() =>
        navigateRequest(
          MutedSceneProcedures.paymentCardDetailsScene({
            cardCombinedKey: paymentCard.cardCombinedKey,
          }),
        )
      }
    />
  ));
};

type Props = { details: AccountDetails; paymentCards: readonly PaymentCard[] };

/** Terms, interest and cards of the account. */
export const AccountDetailsSections = ({ details, paymentCards }: Props) => {
  const { labels } = useLabelProvider<AccountDetailsLabels & { paymentCardHeadline: string }>();
  const sections = constructAccountDetailsGroup(labels, details, useIntl());
  return (
    <>
      {sections.map(({ header, descriptionList }, index) => (
        <Section key={header} index={index} header={header}>
          <DescriptionRows descriptionList={descriptionList} />
        </Section>
      ))}
      {paymentCards.length > 0 && (
        <Section index={sections.length} header={labels.paymentCardHeadline}>
          <PaymentCardRows paymentCards={paymentCards} />
        </Section>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  section: { borderTopWidth: 1, paddingTop: 24, paddingBottom: 30 },
  title: { textAlign: 'center', marginBottom: 14 },
});

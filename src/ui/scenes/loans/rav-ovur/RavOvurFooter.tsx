import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Button } from '~/ui/components/buttons/Button';
import { styling } from '~/ui/components/layout/styling';
import { TextBody } from '~/ui/components/text/TextBody';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { ZodarivorevLogo } from '../LenderLogos';
import { useRavOvur } from './useRavOvur';

type LabelKey = 'ravOvurFooterTitle' | 'ravOvurFooterMessage' | 'ravOvurFooterActionTitle';

/** Leads to the lender's portal about the customer's home. */
export const RavOvurFooter = () => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.FINANCIAL_OVERVIEW);
  const { visit, isBusy } = useRavOvur();
  return (
    <View style={styles.footer}>
      <TextBrand text={labels.ravOvurFooterTitle} fontSizeName="rabbit" />
      <TextBody text={labels.ravOvurFooterMessage} fontSize={13} defaultTextAlign="center" />
      <ZodarivorevLogo />
      <Button
        title={labels.ravOvurFooterActionTitle}
        size="small"
        disabled={isBusy}
        onPress={visit}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  footer: {
    alignItems: 'center',
    gap: 16,
    paddingTop: 20,
    paddingHorizontal: styling.sceneMarginLarge,
    paddingBottom: 60,
  },
});

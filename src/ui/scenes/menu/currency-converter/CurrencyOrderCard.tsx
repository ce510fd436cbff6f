import { StyleSheet } from 'react-native';
import { Button } from '~/ui/components/buttons/Button';
import { Card } from '~/ui/components/scene/Card';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { MutedSceneProcedures } from '~/ui/navigation5/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/ui/navigation5/useAppNavigation';
import {
  type WebviewContentPayload,
  WebviewContentType,
} from '~/ui/views/web-content/WebviewContentConfig';

type Props = { buttonLabel: string; messageLabel: string; cardTitle: string; url: string };

/** The way to the bank's page on which customers order foreign money. */
export const CurrencyOrderCard = ({ buttonLabel, messageLabel, cardTitle, url }: Props) => {
  const { navigateRequest } = useAppNavigation();
  const orderCurrency = () => {
    const payload: WebviewContentPayload = {
      headerTitle: buttonLabel,
      config: { uri: url, type: WebviewContentType.WEB_CONTENT },
    };
    navigateRequest(MutedSceneProcedures.webviewContentHubSpokeScene(payload));
  };
  return (
    <Card title={cardTitle}>
      <TextPlain text={messageLabel} defaultTextAlign="center" style={styles.message} />
      <Button type="submit" title={buttonLabel} onPress={orderCurrency} />
    </Card>
  );
};

const styles = StyleSheet.create({ message: { marginBottom: 20 } });

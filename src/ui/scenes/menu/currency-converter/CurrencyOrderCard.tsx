import { StyleSheet } from 'react-native';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { Button } from '~/ui/components/buttons/Button';
import { Card } from '~/ui/components/scene/Card';
import { TextPlain } from '~/ui/components/text/TextPlain';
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

import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { createLogger } from '~/base/createLogger';
import { appStatusSelector } from '~/core/appStatus/appStatusReducer';
import { pushMessages } from '~/platform/pushMessages/pushMessages';
import { useCopyToClipboard } from '~/ui/components/clipboard/useCopyToClipboard';
import { BoxInput } from '~/ui/components/form/box-inputs/BoxInput';
import { Txt } from '~/ui/components/text/Txt';

const logger = createLogger('DeviceRows');

/** For developers who send this phone a message by hand. */
export const DeviceRows = () => {
  const deviceId = useSelector(appStatusSelector.deviceId);
  const [token, setToken] = useState('');
  const copy = useCopyToClipboard();

  useEffect(() => {
    if (pushMessages.isSupported) {
      pushMessages
        .getDeviceToken()
        .then(setToken, (error: unknown) => logger.warn('Unable to read the token', error));
    }
  }, []);

  return (
    <>
      <Txt.H2 text="Debug info" style={{ margin: 20 }} />
      <BoxInput title="Device id" value={deviceId} onPress={() => copy(deviceId)} />
      <BoxInput title="Firebase token" value={token} onPress={() => copy(token)} />
    </>
  );
};

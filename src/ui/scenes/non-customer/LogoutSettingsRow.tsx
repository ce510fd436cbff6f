import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ListRowTouch } from '~/ui/components/list-rows/ListRowTouch';
import { useLogoutConfirmation } from '~/ui/scenes/menu/shared/useLogoutConfirmation';

export const LogoutSettingsRow = ({ testID }: { testID?: string }) => {
  const { labels } = useLabelProvider<'linkToLogoutTitle'>(SceneType.MENU);
  const confirmLogout = useLogoutConfirmation();
  return (
    <ListRowTouch
      title={labels.linkToLogoutTitle}
      titleIcon="lockClosed"
      stretchBorder
      testID={testID}
      onPress={confirmLogout}
    />
  );
};

import { useDispatch, useSelector } from 'react-redux';
import type { Locale } from '~/api/types/Locale';
import type { DataContextLanguage } from '~/content/dataContext/DataContext';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { LocaleSagaActions } from '~/content/locale/LocaleSagaActions';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { BoxSelectInput } from '~/ui/components/form/box-inputs/BoxSelectInput';

const { languageSettings } = obtainFunctionalTestElements(SceneType.USER_SETTINGS);

const sitecoreLanguageToOptions = ({ displayName, languageTag }: DataContextLanguage) => ({
  label: displayName,
  value: languageTag,
});

export const LanguageSettingsRow = () => {
  const dispatch = useDispatch();
  const { languages, languageTag } = useSelector(dataContextSelector.locale);
  const { labels } = useLabelProvider<'language' | 'selectLanguageSceneTitle'>(
    SceneType.USER_SETTINGS,
  );
  const changeLanguage = (locale: Locale) => {
    dispatch(LocaleSagaActions.selectLocale(locale));
  };
  return (
    <BoxSelectInput
      title={labels.language}
      sceneTitle={labels.selectLanguageSceneTitle}
      options={languages.map(sitecoreLanguageToOptions)}
      value={languageTag}
      onChange={changeLanguage}
      testID={languageSettings}
    />
  );
};

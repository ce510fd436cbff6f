import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ErrorConfig } from '~/core/errors/ErrorHandlerActions';
import type { DescriptionEntry } from '~/ui/components/description/DescriptionEntry';
import { DetailsBody } from '~/ui/components/details/DetailsBody';
import { DetailsHeader } from '~/ui/components/details/DetailsHeader';
import { DetailsSceneContainer } from '~/ui/components/details/DetailsSceneContainer';
import { DetailsSection } from '~/ui/components/details/DetailsSection';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { HouseLogo } from '../LenderLogos';
import { MortgageDetailsList } from './MortgageDetailsList';

type Props = {
  isLoading?: boolean;
  /** Why there are no figures. */
  error?: unknown;
  errorConfig?: ErrorConfig;
  /** The mortgaged property. */
  address?: string;
  /** Instead of the house alone. */
  badge?: ReactNode;
  /** Under the address. */
  logo?: ReactNode;
  sections: readonly {
    readonly title: string;
    readonly details: readonly DescriptionEntry[];
    /** Why there are no details, when those of other sections are there. */
    readonly error?: unknown;
  }[];
};

/** The page of a loan of which the lender only tells figures. */
export const ProviderLoanDetails = ({
  isLoading = false,
  error,
  errorConfig,
  address,
  badge = <HouseLogo />,
  logo,
  sections,
}: Props) => {
  return (
    <DetailsSceneContainer>
      <LoadView loading={isLoading}>
        <ScrollView>
          <DetailsHeader
            badgeIconCustomComponent={badge}
            title={address}
            titleProps={{ numberOfLines: 6 }}
          >
            {logo && <View style={styles.logo}>{logo}</View>}
          </DetailsHeader>
          <DetailsBody>
            {error ? (
              <DetailsSection>
                <FailedListPlaceholder error={error} errorConfig={errorConfig} />
              </DetailsSection>
            ) : (
              sections.map(({ title, details, error: sectionError }) => (
                <DetailsSection key={title} title={title}>
                  {sectionError ? (
                    <FailedListPlaceholder error={sectionError} errorConfig={errorConfig} />
                  ) : (
                    <MortgageDetailsList descriptionList={details} />
                  )}
                </DetailsSection>
              ))
            )}
          </DetailsBody>
        </ScrollView>
      </LoadView>
    </DetailsSceneContainer>
  );
};

const styles = StyleSheet.create({ logo: { alignItems: 'center' } });

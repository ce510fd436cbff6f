import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { ErrorBoundary } from '~/core/errors/TarnErrorBoundary';
import { UIComponentCatalog } from './UIComponentCatalog';

/** A page that fails says why, in place of a blank window. */
export const CatalogApplication = () => {
  const [error, setError] = useState<unknown>();
  return error === undefined ? (
    <ErrorBoundary onErrorCaught={setError}>
      <UIComponentCatalog />
    </ErrorBoundary>
  ) : (
    <ScrollView contentContainerStyle={styles.content}>
      <Text accessibilityRole="alert">
        {error instanceof Error ? (error.stack ?? error.message) : String(error)}
      </Text>
    </ScrollView>
  );
};

const styles = StyleSheet.create({ content: { padding: 20 } });

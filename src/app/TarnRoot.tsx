import { Text } from 'react-native';

export const TarnRoot = () => <Text>Hello</Text>;

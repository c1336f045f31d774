import { useState } from 'react';
import { ScrollView, Text } from 'react-native';
import { AppRoot } from '../AppRoot';
import { SampleStack } from './SampleStack';
import { samples } from './samples';

/** The list of all sample screens on a phone, where `/screens` can't be opened. */
export default function PhoneScreens() {
  const [chosen, choose] = useState<(typeof samples)[number]>();
  return (
    <AppRoot>
      <SampleStack key={chosen?.href} sample={chosen?.sample}>
        <ScrollView>
          {samples.map((each) => (
            <Text key={each.href} onPress={() => choose(each)}>
              {each.href}
            </Text>
          ))}
        </ScrollView>
      </SampleStack>
    </AppRoot>
  );
}

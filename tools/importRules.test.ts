import { importProblems } from './importRules';

test.each([
  ['social/A.tsx', "import { a } from '@/auth/session/session';", 'private to auth/'],
  ['app/A.tsx', "const load = () => import('@/auth/screens/LoginScreen');", 'private to auth/'],
  ['health/A.tsx', "import type { A } from '@/pillars';", 'pillars/ is a higher layer than health/'],
  ['health/a/A.tsx', "export { AppRoot } from '../../app/AppRoot';", 'app/ is a higher layer'],
  ['health/a/A.tsx', "import { a } from '../../core/store';", "from the root: '@/core/store'"],
  ['common/A.tsx', "import { a } from '@/auth/routes';", 'auth/ is a higher layer'],
  ['circles/a.generated.ts', "import { A } from '../social/queries/posts.generated';", 'Move the fragment'],
  ['sdk/A.tsx', "import { a } from '@/auth';", "don't import each other"],
  ['app/A.tsx', "import { a } from '@/sdk';", "don't import each other"],
  ['core/a.ts', "import * as Haptics from 'expo-haptics';", 'only platform/ imports native packages'],
  ['common/A.tsx', "import { Alert as A, View } from 'react-native';", 'Use @/platform/views/dialogs'],
  ['common/A.tsx', "import * as Native from 'react-native';", 'Import the names'],
  ['common/A.tsx', "import { addDays } from 'date-fns';", 'by subpath'],
  ['social/A.tsx', "import { lazy } from 'react';", 'use lazyScreen'],
  ['social/A.tsx', 'const list = <Animated.FlatList />;', 'Use Animated.createAnimatedComponent'],
  ['social/A.tsx', 'const sorted = posts.toSorted(byDate);', "the phone's JavaScript engine lacks"],
  ['core/a.ts', "import { a } from '@/platform/device/links.fake';", 'only tests'],
  ['core/a.ts', "import { a } from '@/cloud/seeds';", 'only tests'],
  ['core/a.ts', "import { a } from '@/platform/device/links.web';", "without '.web'"],
  ['core/a.ts', "import Alert from 'react-native/Libraries/Alert/Alert';", 'internal to React Native'],
  ['social/A.tsx', "import React from 'react'; React.lazy(load);", 'import the names'],
  ['core/a.ts', 'const load = () => import(/* why */ `@/app/AppRoot`);', 'app/ is a higher layer'],
  ['reminders/a.ts', '', 'Add it to tools/layers.ts'],
])('%s is refused: %s', (file, source, message) =>
  expect(importProblems(file, source)).toEqual([expect.stringContaining(message)]),
);

test.each([
  ['social/A.tsx', "import { a } from '@/circles';"],
  ['auth/A.tsx', "import { a } from '@/pillars/routes';"],
  ['auth/a/A.tsx', "import { a } from '@/auth/session/session';"],
  ['social/a.generated.ts', "import { A } from '../circles/challenges.generated';"],
  ['platform/device/a.ts', "import { Alert } from 'react-native'; import 'expo-haptics';"],
  ['core/a.ts', "import type { Locale } from 'date-fns';"],
  ['app/main.ts', "void import('@/sdk/example/main');"],
  ['core/a.test.ts', "import { a } from '@/auth/session/session';"],
])('%s is allowed: %s', (file, source) => expect(importProblems(file, source)).toEqual([]));

/*
 * Tests the authorizer provider and the recognition of Facebook accounts.
 */
import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { type Authorizer, AuthorizerProvider, isAppleUser, isFacebookUser, useAuthorizer } from '.';

/**
 * With `bypassesSignIn` returning false, the provider renders its children at once, without
 * loading feature flags.
 */
const authorizer = (name: string) => Object.assign({ bypassesSignIn: () => false } as Authorizer, { name });
const Name = () => <Text>{Object.entries(useAuthorizer()).join()}</Text>;

test('the provider keeps the authorizer that it was first given', () => {
  const tree = (name: string) => (
    <AuthorizerProvider authorizer={authorizer(name)}>
      <Name />
    </AuthorizerProvider>
  );
  const { rerender } = render(tree('first'));
  rerender(tree('second'));
  expect(screen.getByText(/first/)).toBeTruthy();
});

// Ids are compared in lower case, so `Facebook_12` matches `facebook_`. In the last row the id
// matches too, but the known providers decide.
test.each([
  ['by the start of the user id', 'Facebook_12', undefined, true],
  ['by the providers of the profile, when known', 'ada', ['Google', 'Facebook'], true],
  ['a user id that only looks like it', 'facebook_fan', ['Google'], false],
])('a Facebook account, %s', (_, userId, providers, expected) => {
  expect(isFacebookUser(userId, providers)).toBe(expected);
  expect(isAppleUser(userId, providers)).toBe(false);
});

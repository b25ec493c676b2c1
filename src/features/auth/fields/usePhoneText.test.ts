/*
 * Checks when `usePhoneText` adopts a device country that becomes known after the first render.
 * The mocked contexts share one object, which the test changes between renders.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';
import type { GeoMap } from '@/core/geometry';
import { Countries } from '@/core/reference';
import { Languages } from '@/locales';
import { usePhoneText } from './usePhoneText';

const mockContext: { geoMap: GeoMap | null; language: object } = { geoMap: null, language: { value: Languages.En } };
// Jest lifts this call above the imports and accepts the outer variable because its name starts
// with `mock`.
jest.mock('@/contexts', () => ({ useUserContext: () => mockContext, useLanguageContext: () => mockContext }));

test("a device's country that is found late applies to an empty field, and to no typed number", () => {
  // Spreading the state and its setter hands each reported number back as `phone`, as a form
  // would.
  const { result, rerender } = renderHook(() => usePhoneText(...useState('')));
  const field = () => [result.current.country?.value, result.current.number];
  const type = (text: string) => act(() => result.current.type(text));

  type('2025550123');
  mockContext.geoMap = { features: [{ id: 1, properties: { CountryId: Countries.Turkey } }] };
  rerender({});
  expect(field()).toEqual(['US', '+12025550123']);

  // Emptying the field is what lets the hook replace US by TR.
  type('');
  expect(field()).toEqual(['TR', '']);
  type('5321234567');
  expect(field()).toEqual(['TR', '+905321234567']);
});

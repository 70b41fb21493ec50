/*
 * Lets components read the help lists from a store outside React and render again when it reports
 * a change.
 */
import { useSyncExternalStore } from 'react';
import { ResourceControllerClasssHC } from './texts/ResourceControllerClasssHC';

const { onChange, getFaqs, getTopics } = ResourceControllerClasssHC;

/**
 * React compares snapshots by identity, so the getter must return the same reference until the
 * list changes.
 */
export const useHelpFaqs = () => useSyncExternalStore(onChange, getFaqs);
export const useHelpTopics = () => useSyncExternalStore(onChange, getTopics);

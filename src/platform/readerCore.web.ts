/** Gives the code reader its core from our own host; it would fetch it from the internet. */
export async function loadReaderCore(): Promise<void> {
  const [{ setZXingModuleOverrides }, { default: address }] = await Promise.all([
    import('barcode-detector'),
    import('zxing-wasm/reader/zxing_reader.wasm'),
  ]);
  setZXingModuleOverrides({ locateFile: () => address });
}
